namespace Tovana.Stock;

/// <summary>The measures of who wears a garment, seen from the hip.</summary>
internal readonly record struct GarmentCut(float Width, float Shoulder, float Top, float Ground)
{
    /// <summary>From the shoulders down to the hem.</summary>
    public Shape Body(float room, float hem, float flare)
    {
        var (top, side, shoulder) = (Top, Width + room, Shoulder + room);
        return Shape.Draw(o => o.Move(0, top)
            .Curve(shoulder * 0.8f, top, shoulder + 6, top - 18, shoulder + 12, top - 42)
            .Curve(side, 64, side + 2, 40, side, 24)
            .Line(side + flare, hem).Curve(0, hem - 14, -side - flare, hem).Line(-side, 24)
            .Curve(-side - 2, 40, -side, 64, -shoulder - 12, top - 42)
            .Curve(-shoulder - 6, top - 18, -shoulder * 0.8f, top, 0, top).Close());
    }
}
