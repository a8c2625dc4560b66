using System.Globalization;
using Tovana.Common.Script.BaseFramework.Lecture.Permission;

namespace Tovana.SchoolDebug.Kits;

public sealed class TT467Scene : KitScene
{
    private static readonly string[] s_answers = ["three apples", "a red ball", "good night"];

    public override string Title => "Speaking: what was said, and which answer it was";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("VoiceRecognizer", static stage => ShowRecording(stage).Forget()),
        ("StringMatchChecker", static stage => ShowDistances<StringMatchChecker>(stage, "apple", "apples")),
        ("KoreanStringMatchChecker", static stage => ShowDistances<KoreanStringMatchChecker>(stage, "사과", "사고")),
        ("KoreanSentenceMatchChecker", static stage => ShowDistances<KoreanSentenceMatchChecker>(stage, "사과", "저는 사고 주세요")),
    ];

    /// <summary>A tap begins to listen, the next one breaks it off.</summary>
    private static async Task ShowRecording(KitStage stage)
    {
        var button = VoiceRecordButton.Add(stage.Table, default, 10);
        var permission = stage.Table.Add<MonoAudioRecordPermissionChecker>();
        var checkers = s_answers.Select(answer => new Node(answer, stage.Table).Add<StringMatchChecker>(own => (own.comparisonString, own.matchRate) = (answer, answer.Length / 3f))).ToArray();
        var recognizer = stage.Table.Add<VoiceRecognizer>(own => (own.monoAudioRecordPermissionChecker, own.answers) = (permission, checkers));
        recognizer.OnRecordStateChangedEvent.Subscribe(button.OnRecordStateChange);
        recognizer.OnRecordStateChangedEvent.Subscribe(Hear);
        button.OnClickAsObservable.Subscribe(_ => Listen()).AddTo(button);
        var isAllowed = await permission.CheckPermission();
        if (!button.IsAlive)
            return;
        button.SetInteractable(isAllowed);
        stage.Text = isAllowed ? $"Touch the microphone, and say \"{string.Join("\", \"", s_answers)}\"." : "There is no microphone, or it may not be used.";

        void Listen()
        {
            if (recognizer.IsRecording)
                recognizer.StopRecordAudio();
            else
                recognizer.StartRecordAudio().Forget();
        }

        void Hear(VoiceRecognitionData data)
        {
            stage.Text = $"{data.recordState}, volume {data.audioVolume}";
            if (data.recordState is not (VoiceRecognizer.ERecordState.Complete or VoiceRecognizer.ERecordState.Error))
                return;
            var nearest = checkers.Where(checker => checker.CheckForMatch(data.translatedString, out _)).MinBy(checker => Away(checker, data.translatedString));
            stage.Text = $"{data.recordState} {data.errorCode}: \"{data.translatedString}\" is {(nearest is null ? "no answer" : $"\"{nearest.ComparisonString}\"")}.";
            button.PlayIdleAnimation();
        }
    }

    private static void ShowDistances<T>(KitStage stage, string answer, string heard) where T : StringMatchChecker, new()
    {
        var checker = stage.Table.Add<T>(own => own.comparisonString = answer);
        var field = stage.Board.TextField(Palette.Violet, heard).Place(Corner.Middle);
        field.MostLetters = 30;
        field.Changes.Prepend(heard).Subscribe(text => stage.Text = string.Create(CultureInfo.InvariantCulture, $"\"{text}\" is {Away(checker, text):0.##} away from \"{answer}\".")).AddTo(field);
    }

    private static float Away(StringMatchChecker checker, string heard)
    {
        checker.CheckForMatch(heard, out var distance);
        return distance;
    }
}
