using Tovana.Stock;

namespace Tovana.Desktop;

/// <summary>Something that is said in the app, by whom, and how.</summary>
internal sealed record SpokenLine(Speaker Speaker, string Text, Tone Tone)
{
    /// <summary>Where its recording belongs.</summary>
    public string File => Recordings.NameOf(Text, Speaker);
}
