import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import { Link } from '@/ui/buttons/Link';
import { SearchListCard } from '@/ui/cards/SearchListCard';
import { CustomInput } from '@/ui/fields/CustomInput';
import { SearchByInput } from '@/ui/fields/SearchByInput';
import { DialogBox } from '@/ui/sheets/DialogBox';

export default function Words() {
  const { translate } = useLocalization();
  const [search, setSearch] = useState('');
  const note = translate('bloodsugarlevel', 'label_note');
  return (
    <ScrollView contentContainerStyle={{ padding: 16, paddingTop: 40, gap: 16 }}>
      <DialogBox label={note} bottomTextType="countup" maxLength={100} height={102} showErrMsg={false} />
      <DialogBox maxLength={12} height={80} />
      <DialogBox label="Enter full address" isError errorMessage="This field is required" height={60} />
      <SearchByInput onChangeTextForSearch={setSearch} />
      {['City Hospital', 'Dhaka Medical', 'স্কয়ার হাসপাতাল'].map((title) => (
        <SearchListCard key={title} title={title} ambulanceName={search} />
      ))}
      <CustomInput placeHolder="Current Password" secureTextEntry isQuestion errMsg="This field is required" />
      <Link type="LINK" text="Forgot password" />
      <Link text="Pay" icon />
    </ScrollView>
  );
}
