namespace Tovana.Modules.Maps;

/// <summary>The welcome is heard without music, which begins with the journey.</summary>
public sealed class MapEntry : EntryBase<StageBase>
{
    protected override void PlayBGM() { }
}
