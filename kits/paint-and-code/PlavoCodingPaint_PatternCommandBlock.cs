namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>Prints a pattern of the child's painting, and shows it.</summary>
public sealed class PlavoCodingPaint_PatternCommandBlock : PlavoSelectableCommandBlock
{
    private const float IconHeight = 84;

    private PatternTextureManager? _patterns;

    public EPatternType PatternType => (EPatternType)Chosen;

    public override void SetNumber(int number)
    {
        base.SetNumber(number);
        if (_patterns is not null)
            iconImage!.Sprite = _patterns.GetPatternSprite(PatternType, IconHeight);
    }

    internal void Show(PatternTextureManager patterns)
    {
        _patterns = patterns;
        SetNumber(SelectedNumber);
    }
}
