/*
 * Finds the sound key of an instrument by comparing in turn; whatever matches none of three gives
 * Guitar.
 */
namespace Tovana.Contents.Exp.E1261.Scripts;

/// <content>Instruments.</content>
public static partial class E1261_SoundKey
{
    internal static string SoundOf(BandInstrument instrument) =>
        instrument == BandInstrument.Tambourine ? Tambourine : instrument == BandInstrument.Ocarina ? Ocarina : instrument == BandInstrument.Drum ? Drum : Guitar;
}
