namespace Tovana.Contents.Exp.E0862;

/// <summary>A square through which the wire leads.</summary>
/// <param name="At">Its place on the plan.</param>
/// <param name="Sides">To which sides the wire leads.</param>
/// <param name="From">The side on which power comes in.</param>
/// <param name="IsGap">Whether the child has to find this piece.</param>
internal sealed record WireCell(Vector2 At, Sides Sides, Sides From, bool IsGap);
