namespace Tovana.Common.Script.Manager.Pages;

/// <summary>Remembers that a grown-up has answered the question for grown-ups and is still at it, so that nobody is asked on every page.</summary>
public sealed class GrownUps
{
    /// <summary>Whoever reads a page touches something now and then, too.</summary>
    private static readonly TimeSpan s_patience = TimeSpan.FromMinutes(3);

    /// <summary>Whether nobody has touched anything for minutes. Pages for grown-ups close then, before a child finds them.</summary>
    public static bool HaveLeft => Game.Current.Input.Silence > s_patience;

    /// <summary>Whether a page for grown-ups is to go one step back: by the key for it, or because they have left.</summary>
    public static bool GoBack => HaveLeft || Game.Current.Input.WentDown(Key.Escape);

    /// <summary>Whether one is there now.</summary>
    public bool AreHere { get; set; }

    /// <summary>Whether they have changed something for which home is built anew, and go on with the settings then.</summary>
    public bool GoOnWithSettings { get; set; }
}
