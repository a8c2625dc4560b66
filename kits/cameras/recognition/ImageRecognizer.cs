using Mirror = Tovana.Modules.LiveCameraManager.LiveCameraManager;

namespace Tovana.Modules.Common.Plavo.Lecture.Coding;

/// <summary>Asks the host again and again what it sees in the camera's picture: one question at a time.</summary>
/// <typeparam name="TAnswer">What the host says.</typeparam>
/// <typeparam name="T">What was recognised.</typeparam>
public abstract class ImageRecognizer<TAnswer, T>(Mirror camera, float interval) : IDisposable where T : class
{
    private const float Smallest = 0.1f;

    private readonly ReactiveProperty<T?> _recent = new(null);
    private CancellationTokenSource? _run;

    /// <summary>What was recognised last; null when it was nothing.</summary>
    public ReadOnlyReactiveProperty<T?> ReactiveRecentImageAnalysisData => _recent;

    /// <summary>The least seconds between two questions.</summary>
    public float Interval { get; set; } = interval;

    /// <summary>The longer side of the pictures that are looked through, in pixels. So large is enough, and quick.</summary>
    public float SizeToSend { get; set; } = 640;

    /// <summary>How the pictures are turned; null for how the child sees itself.</summary>
    public TextureUtils.EFlipAxis? FlipAxis { get; set; }

    /// <summary>Tells of each picture that is looked through. It is gone afterwards.</summary>
    public event Action<Texture>? Asked;

    /// <summary>Tells of each answer, whatever is made of it.</summary>
    public event Action<TAnswer>? Answered;

    public void StartRecognition()
    {
        StopRecognition();
        _run = new();
        Run(_run.Token).Forget();
    }

    public void StopRecognition()
    {
        _run?.Cancel();
        _run = null;
        _recent.Value = null;
    }

    public void Dispose()
    {
        StopRecognition();
        _recent.Dispose();
        GC.SuppressFinalize(this);
    }

    protected abstract Observable<TAnswer> Ask(Texture picture);

    /// <summary>Reads the answer; null when nothing was recognised.</summary>
    /// <param name="answer">What the host says.</param>
    /// <param name="scale">How much smaller the picture was than what the camera sees.</param>
    protected abstract T? Read(TAnswer answer, float scale);

    private async Task Run(CancellationToken run)
    {
        while (!run.IsCancellationRequested)
        {
            var pause = Wait.Seconds(Interval, run);
            if (camera.PictureSize is { X: > 0 } size)
            {
                var scale = Math.Clamp(SizeToSend / MathF.Max(size.X, size.Y), Smallest, 1);
                using var picture = camera.GetTexture2DFromCamera(scale, flipAxis: FlipAxis);
                if (picture is not null)
                    Asked?.Invoke(picture);
                if (picture is not null && await AnswerTo(picture, run) is [var answer] && !run.IsCancellationRequested)
                {
                    Answered?.Invoke(answer);
                    _recent.Value = Read(answer, scale);
                }
            }
            await pause;
        }
    }

    /// <summary>None to a question that another one has overtaken, or that the host leaves open.</summary>
    private async Task<TAnswer[]> AnswerTo(Texture picture, CancellationToken run)
    {
        try
        {
            return await Ask(picture).Take(1).ToArrayAsync(run);
        }
        catch (APIException)
        {
            return [];
        }
    }
}
