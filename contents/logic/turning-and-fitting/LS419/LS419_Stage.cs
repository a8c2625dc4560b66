namespace Tovana.Contents.Logic.LS419;

/// <summary>Half of a photo is missing. The child finds it, and the photo smiles.</summary>
public sealed class LS419_Stage : PhotoStage
{
    protected override PhotoSounds Sounds { get; } = new(LS419_SoundKey.door_open, LS419_SoundKey.photo_swing, LS419_SoundKey.intro0, LS419_SoundKey.hero_completeentry,
        LS419_SoundKey.button_appearcomplete, LS419_SoundKey.fail, LS419_SoundKey.stageclear, LS419_SoundKey.narration_stageclear, LS419_SoundKey.photo_correctcheer, LS419_SoundKey.on_wall);
}
