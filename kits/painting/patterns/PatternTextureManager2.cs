namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>Larger patterns, for what is seen from afar.</summary>
public sealed class PatternTextureManager2 : PatternTextureManager
{
    protected override IReadOnlyList<PatternCopy> CopiesOf(EPatternType type) => type switch
    {
        EPatternType.Repeat => [new(0, 0.5f, 0.5f), new(0.5f, 0, 0.5f)],
        EPatternType.Smallrepeat => [new(0.25f, 0.5f, 0.5f), new(0, 0, 0.5f), new(0.5f, 0, 0.5f)],
        EPatternType.Rotate => PatternCopy.Grid(2),
        _ => PatternCopy.Grid(1),
    };

    protected override IReadOnlyList<PatternCopy> IconOf(EPatternType type) => CopiesOf(type);
}
