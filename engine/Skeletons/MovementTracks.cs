namespace Tovana.Engine;

/// <summary>All that happens in an animation.</summary>
internal sealed record MovementTracks
{
    public readonly record struct SlotTrack(int Slot, (float Time, string? Attachment)[] Keys, SlotManner Manner)
    {
        public string? At(float time)
        {
            var shown = Keys[0].Attachment;
            foreach (var key in Keys)
                if (key.Time <= time)
                    shown = key.Attachment;
            return shown;
        }
    }

    public readonly record struct FadeTrack(int Slot, MotionKey[] Keys);

    public required BoneTrack[] Bones { get; init; }
    public required SlotTrack[] Slots { get; init; }
    public required FadeTrack[] Fades { get; init; }

    /// <summary>In the order in which they happen.</summary>
    public required (float Time, string Name)[] Events { get; init; }

    public required float Way { get; init; }
    public required bool IsInOwnTime { get; init; }

    /// <summary>The bone by which the figure leaves the ground; -1 when it doesn't.</summary>
    public required int Lift { get; init; }
}
