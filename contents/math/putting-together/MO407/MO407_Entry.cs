namespace Tovana.Contents.Math.MO407;

/// <summary>Its marks are the ways that the child has found.</summary>
public sealed class MO407_Entry : EntryBase<StageBase>
{
    protected override void SettingStageStateView() { }
}
