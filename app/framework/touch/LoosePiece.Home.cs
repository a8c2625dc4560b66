namespace Tovana.Common.Script.BaseFramework.Touch;

/// <content>Its home, and the way there.</content>
public partial class LoosePiece
{
    /// <summary>From now on its home is here, wherever it is taken from.</summary>
    public void KeepHome() => KeepHome(Node.LocalPosition);

    /// <param name="place">Its home, below its parent.</param>
    public void KeepHome(Vector3 place) => (Home, _tray, _keepsHome, _sizeAtHome) = (place, Node.Parent, true, null);

    /// <summary>Gives it another home, below its parent. It glides there, unless the child has it, or takes it on the way.</summary>
    public void GlideTo(Vector3 home, Ease ease = Ease.InOutQuad)
    {
        KeepHome(home);
        _glide?.Kill();
        var start = Node.LocalPosition;
        _glide = Tween.Between(0, 1, GlideSeconds, done => Node.LocalPosition = IsLoose ? Vector3.Lerp(start, home, done) : Node.LocalPosition).On(Node).Ease(ease);
    }

    /// <summary>Lets its home ride on, whoever has the piece meanwhile.</summary>
    internal void MoveHome(Vector3 way) => Home += way;

    /// <summary>Leaves its place without going away: from here it may be carried on.</summary>
    public void MoveOn()
    {
        Place?.Remove(this);
        Place = null;
        KeepHome();
    }

    /// <summary>Glides to where it came from, out of its place, too.</summary>
    public Task GoHome() => GoHome(SecondsHome);

    public async Task GoHome(float seconds)
    {
        LeaveForTray();
        IsGoingHome = true;
        Raise(true);
        Regain(seconds);
        await Homeward(seconds).Finished(Lifetime.Token);
        Lie(Home);
        CameHome?.Invoke();
    }

    /// <summary>Gives its place free, and stays where it lies.</summary>
    public void Leave()
    {
        _asleep?.Enabled = true;
        _asleep = null;
        Place?.Remove(this);
        (Place, IsGoingHome) = (null, false);
    }

    /// <summary>Its way home, which may move on meanwhile.</summary>
    protected virtual Tween Homeward(float seconds)
    {
        var start = Node.LocalPosition;
        return Tween.Between(0, 1, seconds, done => Node.LocalPosition = Vector3.Lerp(start, Home, done)).On(Node).Ease(Ease.InOutQuad);
    }

    /// <summary>Where it lies now is its home, unless it keeps another one.</summary>
    private void StayAtHome()
    {
        if (!_keepsHome)
            (Home, _tray) = (Node.LocalPosition, Node.Parent);
    }

    /// <summary>Comes out of its place, even while it still glides in, and back to where its home is.</summary>
    private void LeaveForTray()
    {
        _way?.Kill();
        _growth?.Kill();
        Leave();
        if (_tray is { IsAlive: true } && _tray != Node.Parent)
            Node.SetParent(_tray);
    }
}
