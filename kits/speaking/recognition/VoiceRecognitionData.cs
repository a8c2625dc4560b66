namespace Tovana.Modules.VoiceRecognition;

/// <summary>How a recording goes.</summary>
/// <param name="audioVolume">How loud it is.</param>
/// <param name="translatedString">What was understood, at its end.</param>
public readonly record struct VoiceRecognitionData(VoiceRecognizer.ERecordState recordState, string errorCode, int audioVolume, string translatedString)
{
    public static VoiceRecognitionData CancelVoiceRecognitionData { get; } = new(VoiceRecognizer.ERecordState.Cancel, "", 0, "");
}
