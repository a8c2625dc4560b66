namespace Tovana.Contents.Social.SE614.Scripts;

/// <summary>Where nobody may listen to the child, the tick ends the lecture, and counts as its end.</summary>
public sealed class SE614_Main : TickEntry
{
    public void OfferEnd() => OfferEnd(() => ForcedCompleteEntry(isCompleted: true));
}
