using Tovana.Common.Extensions;

namespace Tovana.Common.Script.BaseFramework.Touch;

/// <content>While it is carried, places that it comes near may swell, and it may get the size that it has there; at home it is as before.</content>
public partial class LoosePiece
{
    private List<DropPlace> _inviting = [], _fitting = [];
    private Vector3? _sizeAtHome;
    private Tween? _growth;

    private void LookForPlaces()
    {
        var places = Game.Scenes.FindAll<DropPlace>();
        _inviting = [.. places.Where(static place => place.Swelling != 1)];
        _fitting = [.. places.Where(static place => place.SizeOf is not null)];
        if (_fitting.Count > 0)
            _sizeAtHome ??= Node.LocalScale;
    }

    private void ComeNear(Vector3 finger)
    {
        foreach (var place in _inviting)
            place.Swell(IsOver(place, finger, Node.ExGetSeenMiddle()));
        if (_sizeAtHome is not { } own)
            return;
        // The place counts to which most of the way is done.
        var (size, left) = (own, 1f);
        foreach (var place in _fitting.Where(static place => place is { IsAlive: true, IsFree: true }))
        {
            var goal = place.GoalOf(this);
            var rest = Vector3.Distance(Node.Position, goal) / MathF.Max(1, Vector3.Distance(HomeInWorld, goal));
            if (rest < left)
                (size, left) = (new(place.SizeOf!(this)), rest);
        }
        Node.LocalScale = Vector3.Lerp(size, own, left);
    }

    /// <summary>Gets the size that it has in this place.</summary>
    private void Fit(DropPlace place)
    {
        if (place.SizeOf is not { } sizeOf)
            return;
        _sizeAtHome ??= Node.LocalScale;
        Grow(new(sizeOf(this)), PlaceSeconds);
    }

    /// <summary>Gets its own size again, on its way home.</summary>
    private void Regain(float seconds)
    {
        if (_sizeAtHome is { } own)
            Grow(own, seconds);
    }

    /// <summary>Has its own size again: it is at home.</summary>
    private void Regain()
    {
        _growth?.Kill();
        (Node.LocalScale, _sizeAtHome) = (_sizeAtHome ?? Node.LocalScale, null);
    }

    private void Grow(Vector3 size, float seconds)
    {
        _growth?.Kill();
        _growth = Node.ScaleTo(size, seconds);
    }
}
