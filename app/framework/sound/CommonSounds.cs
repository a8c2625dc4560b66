using Tovana.Common.Script.BaseFramework.Lecture.Scenes;

namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>The sounds that every lecture has: what encourages a child, and what touching and dropping things sounds like.</summary>
public static class CommonSounds
{
    private const string Entry = "Entry";

    public static void AddTo(Game game)
    {
        foreach (var name in new[] { SoundUtils.CommonSound, Entry })
            SoundSheet.Of(typeof(CommonSounds).Assembly, name).AddTo(game, name);
    }

    /// <summary>Whether it is one of them.</summary>
    internal static bool Has(AddressableSoundInfo sound) => sound.addressableKey.StartsWith($"{SoundUtils.CommonSound}/", StringComparison.Ordinal);
}
