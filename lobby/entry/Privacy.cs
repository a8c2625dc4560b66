namespace Tovana.Lobby.ConsentPopup.Scripts;

/// <summary>Tells parents where that stays what their children do, who else gets it, and how it is deleted.</summary>
internal static class Privacy
{
    /// <summary>The name of the server that gets it; null when nobody does.</summary>
    public static string? Server => Game.Current.Services.Find<IFamily>()?.Server;

    /// <summary>One of the app's texts that says that all stays here, unless a server gets it: then that is said.</summary>
    public static string Text(string ifAllStaysHere) => Server is { } server
        ? Game.Current.Locales.Fill("Entry_14", server)
        : Game.Current.Locales.Text(ifAllStaysHere);

    /// <summary>The title above it.</summary>
    public static string Title(string ifAllStaysHere) => Game.Current.Locales.Text(Server is null ? ifAllStaysHere : "Entry_4");

    /// <summary>What this computer can't delete: that lies on a server. Nothing when there is none.</summary>
    public static string[] Elsewhere() => Server is { } server ? [Game.Current.Locales.Fill("Entry_17", server)] : [];
}
