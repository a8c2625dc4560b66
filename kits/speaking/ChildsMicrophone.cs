using Tovana.Common.Script.Manager.API;

namespace Tovana.Modules.Speaking;

/// <summary>A microphone that opens by itself or by a tap. It shows that it listens, and how loud the child is.</summary>
public sealed class ChildsMicrophone : Component
{
    /// <summary>The loudspeaker is silent for so long before anybody listens.</summary>
    private const float Moment = 0.5f;

    /// <summary>The music is so much softer meanwhile.</summary>
    private const float Softer = 0.3f, FadeSeconds = 0.3f;

    private const float Largest = 0.35f, Loudest = 100, Following = 10;
    private const float RippleSeconds = 0.8f;
    private const int Voice = 8;

    private static readonly Picture s_ring = Picture.Draw("ring around a microphone", 250, 250, static p => p.Stroke(Shape.Circle(112), Colors.Purple, 16));

    private SkeletonRenderer _figure = null!;
    private float _loudness;

    /// <summary>Whether it hears the child now.</summary>
    public bool IsListening { get; private set; }

    /// <summary>Whether the child has said anything since it began to listen, understood or not.</summary>
    public bool HasHeard { get; private set; }

    /// <summary>How loud the child is, from 0 to 1.</summary>
    public float Loudness => MathF.Min(1, _loudness / Loudest);

    public static ChildsMicrophone Add(Node parent, Vector2 at, int order)
    {
        var node = new Node("microphone", parent) { LocalPosition = new(at, 0) };
        var figure = node.Figure(Things.MicrophoneFigure, new(0, -110), order: order);
        figure.State.Set(0, "idle_mic", loop: true);
        node.Area(new(220));
        return node.Add<ChildsMicrophone>(microphone => microphone._figure = figure);
    }

    /// <summary>Listens until the child has spoken. Empty when nothing was understood; null when there is nothing to listen with.</summary>
    public async Task<string?> Listen(SpokenPhrases phrases, CancellationToken token)
    {
        var sound = SoundManager.Instance;
        var music = sound.LocalVolumeBGM;
        sound.SetLocalVolumeBGM(music * Softer, FadeSeconds);
        try
        {
            while (true)
            {
                // What the app says itself would be heard as well.
                await Wait.While(static () => SoundManager.Instance is { IsPlayingNar: true } or { IsPlayingSfx: true }, token);
                await Wait.Seconds(Moment, token);
                var (said, wasDisturbed) = await Record(phrases, token);
                if (!wasDisturbed)
                    return said;
            }
        }
        finally
        {
            sound.SetLocalVolumeBGM(music, FadeSeconds);
        }
    }

    /// <summary>Shows at once that it was touched: it listens a moment later, or does so already.</summary>
    public void Ripple()
    {
        var ring = Node.Parent!.Picture(s_ring, new(Node.LocalPosition.X, Node.LocalPosition.Y), order: _figure.SortingOrder - 1);
        ring.Node.ScaleTo(1 + (2 * Largest), RippleSeconds);
        ring.FadeTo(0, RippleSeconds).OnComplete(ring.Node.Destroy);
    }

    protected override void OnUpdate()
    {
        var size = 1 + (Largest * Loudness);
        var share = 1 - MathF.Exp(-Following * Game.Clock.Step);
        Node.LocalScale = Vector3.Lerp(Node.LocalScale, new(size, size, 1), share);
    }

    private async Task<(string? Said, bool WasDisturbed)> Record(SpokenPhrases phrases, CancellationToken token)
    {
        var end = new TaskCompletionSource<(string?, bool)>();
        using var left = token.Register(() => end.TrySetResult(("", false)));
        HasHeard = false;
        var isAllowed = await APIManager.Instance.StartForRecordAudio(Hear, phrases).FirstAsync();
        if (!isAllowed)
            return (null, false);
        if (IsAlive && !token.IsCancellationRequested)
            _figure.State.Set(0, "waiting", loop: true);
        IsListening = true;
        var result = await end.Task;
        APIManager.Instance.StopForRecordAudio();
        (_loudness, IsListening) = (0, false);
        if (IsAlive)
            _figure.State.PlayOnce(result.Item1 is not { Length: > 0 } said ? "complete_mic" : phrases.Choices.Contains(said) ? "answering" : "error", then: "idle_mic");
        return result;

        void Hear(string status, string? errorCode, int volume, string? text)
        {
            _loudness = volume;
            if (SoundManager.Instance.IsPlayingNar || (SoundManager.Instance.IsPlayingSfx && !HasHeard))
                end.TrySetResult(("", true));
            else if (status == RecordStatusType.Complete)
                end.TrySetResult((text ?? "", false));
            else if (status != RecordStatusType.Recording)
                end.TrySetResult((status == RecordStatusType.Error ? null : "", false));
            else if (volume > Voice && !HasHeard)
            {
                HasHeard = true;
                Interact.Above(Node)?.ClickInteraction();
                _figure.State.Set(0, "listening", loop: true);
            }
        }
    }
}
