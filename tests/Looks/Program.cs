if (args is ["sounds", ..]) SoundSheet.Write("artifacts/looks");
