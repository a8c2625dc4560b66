namespace Tovana.Contents.Math.Launches;

/// <summary>What both lectures with spaceships have in their sound tables.</summary>
internal static class LaunchSounds
{
    public const string Tutorial_Flight_Active = "Tutorial_Flight_Active", Tutorial_Narration_10 = "Tutorial_Narration_10", Tutorial_Narration = "Tutorial_Narration",
        ChimeUp = "ChimeUp", Whoosh = "Whoosh", ButtonTouch = "ButtonTouch", Flight_Explose = "Flight_Explose", CardMove = "CardMove", CardAdd = "CardAdd", GuideEffect = "GuideEffect";
}
