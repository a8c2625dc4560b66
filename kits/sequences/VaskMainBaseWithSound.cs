namespace Tovana.VaskLab;

/// <summary>The entry of a lecture with such stages: its music comes softly, and each time another celebration ends it.</summary>
public class VaskMainBaseWithSound : EntryBase<StageBase>
{
    private const float MusicFadeSeconds = 2;

    protected override void PlayBGM() => SoundLoader.PlayBgm(MusicFadeSeconds);

    protected override void SettingLectureCompleteTempOption() =>
        _lectureStateCompleteTempOption = new() { temp = VaskMainBaseParticleDefine.GET(resourceCode) };
}
