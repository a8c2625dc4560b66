namespace Tovana.Contents.Coding.C0962;

/// <summary>Which car the child has made until now: its kind, and how each part is painted. Nothing but the child changes the paint.</summary>
public sealed class C0962CarShareInfo
{
    private readonly Dictionary<EPartsType, EBrush> _currentSkinInfos = [];

    public ECarType CurrentCarType { get; set; }

    public EBrush GetPartsBrush(EPartsType part) => _currentSkinInfos.GetValueOrDefault(part, EBrush.ColorWhite);

    public void SetPartsWithBrush(EPartsType part, EBrush brush) => _currentSkinInfos[part] = brush;
}
