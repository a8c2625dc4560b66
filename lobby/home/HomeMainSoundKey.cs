namespace Tovana.Lobby.HomeMain.Views;

/// <summary>What the home screen's own parts sound like. The words in a key choose the effect, which is made when it is first heard.</summary>
public static class HomeMainSoundKey
{
    public const string Button = "mn502_01_button", Drop = "mn509_02_objectdrop", Fail = "mn407_12_fail", Whoosh = "mn607_09_whoosh", Surprise = "t0003_16_jump";

    public static void PlayButtonSound() => Game.Current.PlayEffect(Button);
}
