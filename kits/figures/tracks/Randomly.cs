namespace Tovana.VaskLab;

/// <summary>One of its parts, another one after each reset; the same one at most so many times in a row.</summary>
public sealed class Randomly : AniItemListBase
{
    private readonly VaskRandomPickerDoNotRepeat<INext> _picker;
    private INext? _selectedItem;

    public Randomly(int maxSameChoiceCnt = 0) => _picker = new(maxSameChoiceCnt, Items);

    public override AniTrackProps? Next() => (_selectedItem ??= _picker.Pick()).Next();

    public override void Reset()
    {
        _selectedItem = null;
        base.Reset();
    }
}
