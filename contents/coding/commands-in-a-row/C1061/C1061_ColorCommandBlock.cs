using Tovana.Modules.Common.Plavo.Lecture.Coding.CommandBlock;
using Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

namespace Tovana.Contents.Coding.C1061;

/// <summary>Dyes the beard.</summary>
public sealed class C1061_ColorCommandBlock : PlavoSelectableCommandBlock
{
    public EColorType ColorType => C1061_Define.Colors[SelectedNumber];

    public override void SetNumber(int number)
    {
        base.SetNumber(number);
        SetIconSprite(Things.PaintPot(PlavoCodingPaint_ModelCustomizeController.ColorTypeToColor(ColorType)), 84);
    }
}
