namespace Tovana.Contents.Logic.LS607;

/// <summary>A photo hangs turned. The child finds how it looks the right way up.</summary>
public sealed class LS607_Stage : PhotoStage
{
    protected override PhotoSounds Sounds { get; } = new(LS607_SoundKey.door_open, LS607_SoundKey.photo_swing, LS607_SoundKey.intro0, LS607_SoundKey.hero_completeentry,
        LS607_SoundKey.button_appearcomplete, LS607_SoundKey.fail, LS607_SoundKey.stageclear, LS607_SoundKey.narration_stageclear, LS607_SoundKey.photo_correctcheer, LS607_SoundKey.on_wall);
}
