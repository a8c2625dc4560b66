namespace Tovana.Engine;

/// <summary>A place in a figure from which another one looks out. Nothing of that one shows outside of the frame.</summary>
public sealed record Seat(string Name, Shape Frame) : Attachment(Name, null)
{
    /// <summary>Who sits there, or null.</summary>
    public Skeleton? Rider { get; init; }

    internal override void Draw(Painter painter, Skeleton skeleton, int bone)
    {
        if (Rider is null)
            return;
        var tint = painter.Tint;
        using var before = painter.Save();
        painter.Canvas.Concat(skeleton.PlaceOf(bone).ToSkia());
        painter.Clip(Frame.Path);
        painter.Canvas.Concat(Place.Matrix.ToSkia());
        Rider.Draw(painter, tint);
    }
}
