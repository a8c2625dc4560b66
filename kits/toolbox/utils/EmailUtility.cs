namespace Tovana.Common.Utils;

/// <summary>Letters.</summary>
public static class EmailUtility
{
    /// <summary>Begins a letter in the computer's own mail program: nothing is sent before somebody has read it, and the app needs no password.</summary>
    public static void SendEmail(string toAddress, string subject, string mailContents)
    {
        if (!Game.Current.Notices.WriteLetter(toAddress, subject, mailContents))
            FWDebug.LogError($"\"{toAddress}\" is no address for a letter.");
    }
}
