namespace Tovana.Contents.Exp;

/// <summary>The big wagon that brings papa bear home. He sleeps on it, Tobi sits beside him, and Bimo pulls.</summary>
internal static class PapasWagon
{
    /// <summary>From its middle to whoever pulls it.</summary>
    public const float ToBar = 455;

    private const float PapaSize = 1.05f;
    private const int PapaOrder = 10, TobiSeat = 0, PapaSeat = 1;

    public static OpenVehicle Look => OpenVehicles.Cart(3);

    /// <summary>Where papa bear sits, or will.</summary>
    public static Node Bed(this Ride wagon) => wagon.Seats[PapaSeat];

    /// <param name="x">How far from the middle he sits.</param>
    public static SkeletonRenderer LayPapa(this Ride wagon, float x = 50)
    {
        // A seat would wake him up, and make him small.
        var papa = wagon.Bed().Figure(BearFamily.Papa, new(x, 0), PapaSize, PapaOrder);
        papa.State.Set(0, "sleep", loop: true);
        return papa;
    }

    public static SkeletonRenderer SeatTobi(this Ride wagon) => wagon.Seat(BearFamily.Tobi, TobiSeat);

    /// <summary>Goes along wherever the wagon goes.</summary>
    public static SkeletonRenderer AddPuller(this Ride wagon) => wagon.Node.Figure(Cast.Bimo, new(ToBar, 0), order: 120);

    /// <summary>Changes both wheels; null takes them off.</summary>
    public static void PutOn(this Ride wagon, string? wheels)
    {
        foreach (var slot in new[] { "wheel1", "wheel2" })
            wagon.Front.Skeleton.SetAttachment(slot, wheels);
    }
}
