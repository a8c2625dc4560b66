namespace Tovana.Modules.Common.Plavo.Lecture.Coding.XDPaint;

/// <summary>What a model wears now: clothes, their colour, and a pattern that the child has painted. All three can be changed in any order.</summary>
public class PlavoCodingPaint_ModelCustomizeController : Component
{
    private static readonly Dictionary<EColorType, Color> s_colors = new()
    {
        [EColorType.White] = Color.White,
        [EColorType.Black] = Color.Black,
        [EColorType.Orange] = Color.Rgb(0xED7D31),
        [EColorType.Yellow] = Color.Rgb(0xFFD400),
        [EColorType.Green] = Color.Rgb(0x008000),
        [EColorType.Blue] = Color.Rgb(0x0066FF),
        [EColorType.Brown] = Color.Rgb(0x63442F),
        [EColorType.Pink] = Color.Rgb(0xF292BB),
        [EColorType.Red] = Color.Rgb(0xFF0000),
        [EColorType.Violet] = Color.Rgb(0x8A4FD0),
    };

    /// <summary>Outlines and shadows are darker than this, from 0 to 1.</summary>
    public float drawColorGrayScaleThreshold = 0.5f;

    public PlavoCodingPaint_ModelSkinController modelSkinController = null!;

    /// <summary>What it wears at first, and after each new painting.</summary>
    public string defaultClothesType = "";
    public EColorType defaultColorType;

    public PatternTextureManager? Patterns { get; set; }

    public string CurrentClothesType { get; private set; } = "";
    public EColorType CurrentColorType { get; private set; }
    public EPatternType CurrentPatternType { get; private set; }

    public static Color ColorTypeToColor(EColorType colorType) =>
        s_colors.TryGetValue(colorType, out var color) ? color : throw new ArgumentOutOfRangeException(nameof(colorType), colorType, "There is no such colour.");

    public void SetClothesType(string clothes) => Apply(clothes, CurrentColorType, CurrentPatternType);

    public void SetColorType(EColorType colorType) => Apply(CurrentClothesType, colorType, CurrentPatternType);

    public void SetPatternType(EPatternType patternType) => Apply(CurrentClothesType, CurrentColorType, patternType);

    /// <summary>The child has painted anew: the patterns show it, and the model begins from the start.</summary>
    public void OnRefreshPainting()
    {
        Patterns?.Refresh();
        ResetModel();
    }

    public virtual void ResetModel() => Apply(defaultClothesType, defaultColorType, EPatternType.None);

    /// <summary>Prints a picture on what it wears now, to show how that looks.</summary>
    public void Print(Picture drawing)
    {
        using var cloth = drawing.ToTexture();
        Paint(CurrentClothesType, CurrentColorType, cloth);
    }

    /// <summary>Puts on what it wears now.</summary>
    protected virtual void Dress() => modelSkinController.SetCustomClothes(CurrentClothesType);

    private void Apply(string clothes, EColorType color, EPatternType pattern)
    {
        (CurrentClothesType, CurrentColorType, CurrentPatternType) = (clothes, color, pattern);
        Paint(clothes, color, Patterns?.GetPatternTexture(pattern));
    }

    private void Paint(string clothes, EColorType color, Texture? pattern)
    {
        foreach (var part in modelSkinController.clothesSkinInfos.GetValueOrDefault(clothes) ?? [])
            part.Paint(ColorTypeToColor(color), pattern, drawColorGrayScaleThreshold);
        Dress();
    }
}
