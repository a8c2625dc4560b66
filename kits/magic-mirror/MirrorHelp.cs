namespace Tovana.Modules.Common.Plavo.Lecture.Coding.FaceRecognition;

/// <summary>Shows beside a <see cref="FaceMirror"/> where one's face belongs. The mirror makes room meanwhile, so that the child sees itself, too.</summary>
public sealed class MirrorHelp : Component
{
    private const int Order = 390;
    private const float PanelX = -385, MirrorX = 305, MirrorScale = 0.62f, MoveSeconds = 0.4f, SeenSeconds = 0.5f;

    private FaceMirror _mirror = null!;
    private PlavoFaceRecognition_HelpPopup _popup = null!;

    /// <summary>Whether the mirror makes room for it.</summary>
    public bool IsOpen { get; private set; }

    public static MirrorHelp Add(FaceMirror mirror)
    {
        var popup = PlavoFaceRecognition_HelpPopup.Add(mirror.Node.Parent!, Guests.Get("child"), new(PanelX, mirror.Node.LocalPosition.Y), Order, MirrorLook.Guide);
        return mirror.Node.Add<MirrorHelp>(own => (own._mirror, own._popup) = (mirror, popup));
    }

    /// <summary>Ends when the child has closed it.</summary>
    /// <param name="advice">The key of the line that tells what is seen.</param>
    public async Task Show(string advice, CancellationToken token)
    {
        var (place, size, lost) = (_mirror.Node.LocalPosition, _mirror.Node.LocalScale, _mirror.lostNarration);
        // One who is asked for at a time.
        (_popup.advice, _mirror.lostNarration, IsOpen) = (advice, "", true);
        try
        {
            Move(new(MirrorX, place.Y, 0), MirrorScale);
            _popup.Open();
            var (seen, isShown) = (0f, false);
            while (_popup.IsOpened.CurrentValue)
            {
                await Wait.NextFrame(token);
                seen = _mirror.Face is null || SoundManager.Instance.IsPlayingNar ? 0 : seen + Game.Clock.Step;
                if (isShown || seen < SeenSeconds)
                    continue;
                // Whoever stands right sees how to go on.
                isShown = true;
                Node.FindAbove<StageBase>()!.ShowStep();
            }
            _popup.End();
            await Move(place, size.X).Finished(token);
        }
        finally
        {
            _popup.End();
            (_mirror.Node.LocalPosition, _mirror.Node.LocalScale, _mirror.lostNarration, IsOpen) = (place, size, lost, false);
        }
    }

    public void Close() => _popup.Close();

    private Tween Move(Vector3 place, float scale)
    {
        _mirror.Node.ScaleTo(scale, MoveSeconds);
        return _mirror.Node.MoveLocalTo(place, MoveSeconds);
    }
}
