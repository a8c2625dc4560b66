namespace Tovana.Common.Script.Manager.Pages;

/// <summary>Remembers that a grown-up has answered the question for grown-ups and is still at it, so that nobody is asked on every page.</summary>
public sealed class GrownUps
{
    /// <summary>Whether one is there now.</summary>
    public bool AreHere { get; set; }

    /// <summary>Whether they have changed something for which home is built anew, and go on with the settings then.</summary>
    public bool GoOnWithSettings { get; set; }
}
