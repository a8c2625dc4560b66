using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <content>What can be carried, or gives the child something to carry, is chosen by a touch, or by bringing it to where it belongs.</content>
internal sealed partial class Turn
{
    private void ListenTo(Node thing)
    {
        if (thing.Find<LoosePiece>() is { } piece)
        {
            piece.Dropped += Bring;
            _listening.Add(Disposable.Create(() => piece.Dropped -= Bring));
            if (piece.Node == thing)
            {
                piece.Tapped += Tap;
                _listening.Add(Disposable.Create(() => piece.Tapped -= Tap));
                return;
            }
        }
        _listening.Add(thing.GetOrAdd<ClickableObject>().Listen(() => IsOpen, _ => Judge(thing)));

        void Tap(PointerEvent pointer) => Judge(thing);

        void Bring(Drop drop)
        {
            if (drop.IsRight)
                Choose(() => Accept(thing));
            else
                Choose(() => Refuse(thing, () => why(thing)));
        }
    }

    /// <summary>It is brought to the nearest place that takes it; what can't be carried is touched.</summary>
    private Move HowTo(Node thing) =>
        thing.Find<LoosePiece>(Among.Active) is { IsLoose: true } piece
            && Game.Scenes.FindAll<DropPlace>().Where(place => place.IsFree && place.Takes(piece)).MinBy(place => Vector3.Distance(place.Node.Position, piece.Node.Position)) is { } goal
            ? new Move.Drag(piece.Node, () => goal.GoalOf(piece))
            : new Move.Tap(thing);
}
