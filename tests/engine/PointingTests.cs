namespace Tovana.Engine.Tests;

/// <summary>Things that tell of all pointers on them. Everything comes in as the window would put it: no test calls a handler.</summary>
public abstract class PointingTests : GameTests
{
    protected const int Finger = 0, OtherFinger = 1;

    private readonly List<string> _heard = [];

    protected PointingTests()
    {
        var camera = new Node("camera");
        camera.Add<Camera>();
        camera.Add<ColliderCaster>();
        Events = camera.Add<EventSystem>();
    }

    protected EventSystem Events { get; }

    protected Input Input => Game.Input;

    protected Node Thing<T>(string name, float x, int order = 0, Node? parent = null) where T : Probe, new()
    {
        var node = new Node(name, parent) { LocalPosition = new(x, 0, 0) };
        node.Add<SpriteRenderer>(renderer =>
        {
            renderer.Sprite = new Sprite(Picture.Draw("plain", 100, 100, static _ => { }));
            renderer.SortingOrder = order;
        });
        node.Add<BoxCollider>();
        node.Add<T>(probe => probe.Heard = _heard);
        return node;
    }

    protected Vector2 At(float x) => new(960 + x, 540);

    protected void Put(int pointer, float from, float to)
    {
        Input.Press(pointer, At(from));
        Game.Step();
        Move(pointer, to);
    }

    protected void Move(int pointer, float to)
    {
        Input.Move(pointer, At(to));
        Game.Step();
    }

    protected void Release(int pointer, float at)
    {
        Input.Release(pointer, At(at));
        Game.Step();
    }

    protected void Drag(float from, float to)
    {
        Put(Finger, from, to);
        Release(Finger, to);
    }

    protected string Heard(params string[] without)
    {
        var heard = string.Join(", ", _heard.Where(line => !without.Any(line.Contains)));
        _heard.Clear();
        return heard;
    }

    protected abstract class Probe : Component
    {
        public List<string> Heard { get; set; } = [];

        protected void Say(string what) => Heard.Add($"{Node.Name} {what}");
    }

    protected sealed class Road : Probe, IPointerDown, IPointerUp, IMakesWay
    {
        public void OnPointerDown(PointerEvent pointer) => Say("press");
        public void OnPointerUp(PointerEvent pointer) => Say("release");
    }

    protected sealed class Land : Probe, IDragBegin, IDrag, IDragEnd, IMakesWay
    {
        public void OnDragBegin(PointerEvent pointer) => Say("begin");
        public void OnDrag(PointerEvent pointer) { }
        public void OnDragEnd(PointerEvent pointer) => Say("end");
    }

    protected sealed class Card : Probe, IPointerDown, IPointerUp, IPointerClick, IDragPrepare, IDragBegin, IDrag, IDragEnd, IDrop
    {
        public List<PointerEvent> Events { get; } = [];
        public Action? OnRelease { get; set; }
        public bool FollowsPointer { get; set; }

        public void OnPointerDown(PointerEvent pointer) => Hear("press", pointer);
        public void OnPointerClick(PointerEvent pointer) => Hear(pointer.IsDragging ? "click after a drag" : "click", pointer);
        public void OnDragPrepare(PointerEvent pointer) => Hear("prepare", pointer);
        public void OnDragBegin(PointerEvent pointer) => Hear("begin", pointer);
        public void OnDragEnd(PointerEvent pointer) => Hear("end", pointer);
        public void OnDrop(PointerEvent pointer) => Hear("drop", pointer);

        public void OnPointerUp(PointerEvent pointer)
        {
            Hear("release", pointer);
            OnRelease?.Invoke();
        }

        public void OnDrag(PointerEvent pointer)
        {
            Hear("drag", pointer);
            if (FollowsPointer)
                Node.Position = pointer.PressCamera!.ScreenToWorld(pointer.Position);
        }

        private void Hear(string what, PointerEvent pointer)
        {
            Events.Add(pointer);
            Say(what);
        }
    }

    protected sealed class Button : Probe, IPointerDown, IPointerUp, IPointerClick
    {
        public void OnPointerDown(PointerEvent pointer) => Say("press");
        public void OnPointerUp(PointerEvent pointer) => Say("release");
        public void OnPointerClick(PointerEvent pointer) => Say("click");
    }

    protected sealed class Pen : Component, IDrag
    {
        public List<string> Ways { get; set; } = [];

        public void OnDrag(PointerEvent pointer) => Ways.Add(string.Join(' ', pointer.Way.Select(static place => place.X)));
    }

    protected sealed class Shield : Probe, IDrag
    {
        public void OnDrag(PointerEvent pointer) { }
    }

    protected sealed class Pressed : Probe, IColliderPress, IColliderHold, IColliderRelease
    {
        public void OnColliderPress() => Say("press");
        public void OnColliderHold() => Say("hold");
        public void OnColliderRelease() => Say("release");
    }

    protected sealed class Hoverer : Probe, IPointerEnter, IPointerExit
    {
        public void OnPointerEnter(PointerEvent pointer) => Say("enter");
        public void OnPointerExit(PointerEvent pointer) => Say("exit");
    }

    protected sealed class Field : Probe, ISelect, IDeselect
    {
        public void OnSelect() => Say("select");
        public void OnDeselect() => Say("deselect");
    }

    protected sealed class Toucher : Component, IContactEnter, IContactExit
    {
        public List<Node> Touched { get; set; } = [];

        public void OnContactEnter(Collider other) => Touched.Add(other.Node);
        public void OnContactExit(Collider other) => Touched.Remove(other.Node);
    }
}
