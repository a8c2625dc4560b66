using Tovana.Contents.Math.MO406.Scripts;

namespace Tovana.Contents.Math.MO406;

/// <summary>Animals who want to travel together.</summary>
public sealed class MO406_Stage : FloeStage
{
    protected override FloeSounds Effects { get; } = new(
        MO406_SoundKey.dragStart, MO406_SoundKey.dragFail, MO406_SoundKey.dragDrop, MO406_SoundKey.appear,
        MO406_SoundKey.correct, MO406_SoundKey.glacierDown, MO406_SoundKey.glacierCrash, MO406_SoundKey.stageClear);
}
