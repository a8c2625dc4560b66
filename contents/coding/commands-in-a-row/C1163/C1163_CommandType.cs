namespace Tovana.Contents.Coding.C1163;

/// <summary>The moves.</summary>
public enum C1163_CommandType
{
    KestovDance,
    BartSimpsonDance,
    ATLStompDance,
    ReebokDance,
    RinnetDance,
    StankyLegsDance,
}
