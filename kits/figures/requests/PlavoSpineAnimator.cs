namespace Tovana.Modules.Common.Plavo.Spine;

/// <summary>
/// Plays one request after another. Derived classes say in <see cref="PlayDefault"/> what the figure does when there is nothing else.
/// </summary>
public class PlavoSpineAnimator : PlavoSpineBase
{
    private IEnumerator<PlavoSpineAniInfo>? _requests;
    private TrackEntry? _entry;

    /// <summary>Plays a sequence from its beginning, instead of the one before.</summary>
    public void SetAnimation(IEnumerable<PlavoSpineAniInfo> requests)
    {
        _requests = requests.GetEnumerator();
        PlayNext();
    }

    public void SetAnimation(string animationName, int trackIndex = 0) => SetAnimation(new PlavoSpineAniInfo(animationName, trackIndex));

    public void PlayNext()
    {
        if (_requests?.MoveNext() == true)
            Play(_requests.Current);
        else
            PlayDefault();
    }

    public override void ClearAnimation(int trackIndex = 0)
    {
        (_requests, _entry) = (null, null);
        base.ClearAnimation(trackIndex);
    }

    protected virtual void PlayDefault() { }

    private void Play(PlavoSpineAniInfo request)
    {
        var own = _entry = AnimationState.Set(request.trackIndex, request.animationName);
        request.OnStart?.Invoke(own);
        own.Complete += entry =>
        {
            request.OnComplete?.Invoke(entry);
            // Whoever heard of the end may have set something else.
            if (_entry == own)
                PlayNext();
        };
    }
}
