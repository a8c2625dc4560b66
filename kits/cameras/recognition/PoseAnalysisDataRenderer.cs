using static Tovana.Modules.HumanPoseAnalysis.EHumanPoseBodyParts;
using Mirror = Tovana.Modules.LiveCameraManager.LiveCameraManager;

namespace Tovana.Modules.HumanPoseAnalysis;

/// <summary>Draws joints and arms over what a mirror sees. What isn't seen isn't drawn.</summary>
public sealed class PoseAnalysisDataRenderer : Component
{
    private const float PointSize = 34, FacePointSize = 16, LineWidth = 14, NameSize = 20;
    private const string NameNode = "name", NoteNode = "note";
    private const int LineOrder = 3, PointOrder = 4;

    /// <summary>How much of its way a joint at rest goes with each picture; one that moves far goes all of it.</summary>
    private const float Rest = 0.25f, Eager = 4;

    private static readonly (EHumanPoseBodyParts From, EHumanPoseBodyParts To)[] s_links =
    [
        (BodyJointHead, BodyJointNeck), (BodyJointNeck, BodyJointLeftShoulder), (BodyJointNeck, BodyJointRightShoulder),
        (BodyJointLeftShoulder, BodyJointLeftElbow), (BodyJointLeftElbow, BodyJointLeftWrist),
        (BodyJointRightShoulder, BodyJointRightElbow), (BodyJointRightElbow, BodyJointRightWrist),
    ];

    private static readonly Picture s_point = Picture.Draw("joint", 60, 60, static p =>
    {
        p.Fill(Shape.Circle(28), Colors.Blue);
        p.Fill(Shape.Circle(19), Color.White);
    });

    private readonly Dictionary<EHumanPoseBodyParts, Node> _points = [];
    private readonly List<LineRenderer> _lines = [];
    private Node _drawing = null!;
    private Mirror _mirror = null!;

    /// <summary>Draws inside this mirror.</summary>
    public static PoseAnalysisDataRenderer Add(Mirror mirror) => mirror.Node.Add<PoseAnalysisDataRenderer>(renderer => renderer._mirror = mirror);

    /// <summary>Shows how somebody stands; null shows nothing.</summary>
    public void Render(HumanPoseModel? model)
    {
        // The picture lies in the middle of the mirror, and is as large as needed to fill it.
        var (middle, scale) = (_mirror.PictureSize / 2, 1 / (_mirror.displayImage.Sprite?.PixelsPerUnit ?? 1));
        foreach (var (joint, point) in _points)
            Move(point, (model?.GetBodyPoint(joint)?.ToVector2() - middle) * new Vector2(scale, -scale));
        for (var i = 0; i < _lines.Count; i++)
        {
            var (from, to) = (_points[s_links[i].From], _points[s_links[i].To]);
            _lines[i].Node.IsSwitchedOn = from.IsSwitchedOn && to.IsSwitchedOn;
            _lines[i].SetPoints(from.LocalPosition, to.LocalPosition);
        }
    }

    public void SetActiveRenderingObjects(bool active) => _drawing.IsSwitchedOn = active;

    public Node GetPoint(EHumanPoseBodyParts part) => _points[part];

    /// <summary>Draws the joints larger or smaller than usual.</summary>
    public void SetPointScale(float scale)
    {
        foreach (var point in _points.Values)
            point.LocalScale = new(scale);
    }

    /// <summary>Writes beside each joint what it is called, or no more.</summary>
    public void ShowPartNames(bool isShown)
    {
        foreach (var (part, point) in _points)
        {
            var name = point.Child(NameNode) ?? Words(point, NameNode, $"{part}"["BodyJoint".Length..], -PointSize).Node;
            name.IsSwitchedOn = isShown;
        }
    }

    /// <summary>Writes something over a joint, in place of what was there.</summary>
    public void Note(EHumanPoseBodyParts part, string words)
    {
        var point = _points[part];
        (point.Child(NoteNode)?.Get<TextRenderer>() ?? Words(point, NoteNode, words, PointSize)).Text = words;
    }

    protected override void OnCreate()
    {
        _drawing = new Node("joints", Node);
        foreach (var _ in s_links)
            _lines.Add(new Node("line", _drawing).Add<LineRenderer>(static line =>
            {
                (line.FollowsNode, line.StartWidth, line.EndWidth, line.Color) = (true, LineWidth, LineWidth, Colors.Yellow);
                (line.SortingLayer, line.SortingOrder, line.Masking) = (SortingLayers.Object, LineOrder, Masking.Inside);
            }));
        foreach (var joint in Enum.GetValues<EHumanPoseBodyParts>())
        {
            var point = _drawing.Picture(s_point, default, joint is >= BodyJointNose and <= BodyJointLeftEar ? FacePointSize : PointSize, PointOrder);
            point.Masking = Masking.Inside;
            _points.Add(joint, point.Node);
        }
        Render(null);
    }

    private static TextRenderer Words(Node point, string name, string words, float y)
    {
        var text = point.Words(words, new(0, y), NameSize, Colors.Blue, PointOrder + 1);
        text.Node.Name = name;
        return text;
    }

    /// <summary>Still joints stand still, though they tremble in the pictures, and quick ones aren't held back.</summary>
    private void Move(Node point, Vector2? to)
    {
        var wasSeen = point.IsSwitchedOn;
        point.IsSwitchedOn = to is not null;
        if (to is not { } place)
            return;
        var way = new Vector3(place, 0) - point.LocalPosition;
        point.LocalPosition += way * (wasSeen ? Math.Clamp(Rest + (Eager * way.Length() / _mirror.size.Y), 0, 1) : 1);
    }
}
