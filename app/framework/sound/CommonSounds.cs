using Tovana.Common.Script.BaseFramework.Lecture.Scenes;

namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>The sounds that every lecture has: what encourages a child.</summary>
public static class CommonSounds
{
    public static void AddTo(Game game) => SoundSheet.Of(typeof(CommonSounds).Assembly, SoundUtils.CommonSound).AddTo(game, SoundUtils.CommonSound);
}
