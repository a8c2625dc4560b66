namespace Tovana.Contents.Logic.Railways;

/// <summary>How a rail goes, seen from its left end. Level, hill and dip end as high as they begin, so only one of these is ever offered.</summary>
public enum RailKind
{
    Level,
    Up,
    Down,
    Hill,
    Dip,
}
