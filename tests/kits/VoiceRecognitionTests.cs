using Tovana.Common.Script.BaseFramework.Lecture.Permission;
using Tovana.Modules.VoiceRecognition;
using static Tovana.Modules.VoiceRecognition.VoiceRecognizer;

namespace Tovana.Kits.Tests;

/// <summary>Spoken answers that are judged by how near they are.</summary>
public sealed class VoiceRecognitionTests : RunningApp
{
    [Theory]
    [InlineData(0, "사과", "사과", 0)]
    [InlineData(0, "사과", "사고", 1)]
    [InlineData(1, "사과", "사고", 0.5f)]
    [InlineData(1, "가", "각", 1 / 3f)]
    [InlineData(1, "사과", "jump", 4)]
    [InlineData(2, "사과", "저는 사과 주세요", 0)]
    [InlineData(2, "사과", "저는 사고 주세요", 0.5f)]
    [InlineData(2, "사과", "jump", 2)]
    [InlineData(0, "jump", "", 4)]
    public void AnAnswerIsAsFarAwayAsItsWrongSounds(int kind, string answer, string heard, float distance)
    {
        var node = new Node("answer");
        StringMatchChecker checker = kind switch { 0 => node.Add<StringMatchChecker>(), 1 => node.Add<KoreanStringMatchChecker>(), _ => node.Add<KoreanSentenceMatchChecker>() };
        (checker.comparisonString, checker.matchRate) = (answer, distance);
        Assert.True(checker.CheckForMatch(heard, out var found));
        Assert.Equal(distance, found, 0.001f);
        checker.matchRate = distance - 0.1f;
        Assert.False(checker.CheckForMatch(heard, out _));
    }

    [Fact]
    public void ARecordingTellsHowItGoesAndWhichAnswerItWas()
    {
        var states = new List<ERecordState>();
        var node = new Node("microphone");
        var permission = node.Add<MonoAudioRecordPermissionChecker>();
        var recognizer = node.Add<VoiceRecognizer>(own =>
            (own.monoAudioRecordPermissionChecker, own.answers) = (permission, [new Node("sit").Add<StringMatchChecker>(static answer => answer.comparisonString = "sit down")]));
        var text = "";
        recognizer.OnRecordStateChangedEvent.Subscribe(data => (text, _) = (data.translatedString, states));
        recognizer.OnRecordStateChangedEvent.Subscribe(data => states.Add(data.recordState));
        Game.Services.Get<HostScript>().NextWords = static phrases => phrases.Choices[0];
        End(permission.CheckPermission());
        End(recognizer.StartRecordAudio());
        Step(0.5f);
        Assert.True(recognizer.IsRecording);
        End(recognizer.StartRecordAudio());
        Step(2);
        Assert.False(recognizer.IsRecording);
        Assert.Equal("sit down", text);
        Assert.Equal([ERecordState.Recording, ERecordState.Cancel, ERecordState.Recording, ERecordState.Complete], states.Where((state, i) => i == 0 || states[i - 1] != state));
    }
}
