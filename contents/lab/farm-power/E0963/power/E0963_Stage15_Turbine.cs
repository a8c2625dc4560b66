namespace Tovana.Contents.Exp.E0963;

/// <summary>A wheel that lacks its blades. The child puts them on, one after the other, and then steam turns it.</summary>
public sealed class E0963_Stage15_Turbine : Component
{
    private const int Blades = 3;
    private const float FromHub = 92, OpenSeconds = 0.5f, TurnSeconds = 1.1f;

    public BlinkingPart lid = null!;

    private readonly List<LoosePiece> _blades = [];
    private readonly List<Node> _gaps = [];
    private Node _wheel = null!, _driven = null!;
    private DropPlace _place = null!;

    /// <param name="offered">Where each blade waits, seen from the middle.</param>
    /// <param name="toGenerator">How far to the right the wheel of the generator is, to which a belt leads.</param>
    public static E0963_Stage15_Turbine Add(Node parent, Vector2 at, Vector2 offered, float toGenerator, int order)
    {
        var node = new Node("turbine", parent) { LocalPosition = new(at, 0) };
        node.Picture(PlantPictures.Casing, default, order: order);
        node.Area(new(400));
        return node.Add<E0963_Stage15_Turbine>(turbine =>
        {
            turbine._wheel = node.Picture(PlantPictures.Hub, default, order: order + 3).Node;
            // Beside the turbine, which takes blades wherever one sees it: none belongs on the generator.
            turbine._driven = parent.Picture(PlantPictures.Pulley, at + new Vector2(toGenerator, 0), order: order + 4).Node;
            parent.Picture(PlantPictures.Belt(toGenerator), at + new Vector2(toGenerator / 2, 0), order: order + 5);
            turbine._place = node.Add<DropPlace>(static place => (place.Room, place.Spot) = (Blades, static i => OnWheel(i)));
            for (var i = 0; i < Blades; i++)
            {
                var gap = node.Picture(PlantPictures.Blade.Silhouette(Color.Rgb(0x6B7A94)), OnWheel(i), order: order + 1).Node;
                gap.LocalAngles = new(0, 0, AngleOf(i));
                turbine._gaps.Add(gap);
                var blade = parent.Picture(PlantPictures.Blade, at + offered, order: order + 2).Node;
                blade.LocalAngles = new(0, 0, AngleOf(i));
                blade.Area(new(150));
                turbine._blades.Add(blade.Add<LoosePiece>());
            }
            turbine.lid = BlinkingPart.Add(node, PlantPictures.Lid, default, order + 6);
        });
    }

    public void Open()
    {
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.c0262_03_whoosh01);
        lid.Node.MoveBy(new(0, 60), OpenSeconds);
        lid.Node.ExFadeActive(false, OpenSeconds);
    }

    /// <summary>Offers one blade after the other, and ends with the last.</summary>
    /// <param name="shown">Called when the first one has come.</param>
    public async Task Fill(Action shown, CancellationToken token)
    {
        foreach (var (i, blade) in _blades.Index())
        {
            blade.Node.IsSwitchedOn = true;
            blade.Node.PopUp();
            if (i == 0)
                shown();
            await Wait.Until(() => _place.Pieces.Count > i, token);
            SoundLoader.PlaySfxFromKey(E0963_SoundKey.e0162_04_wheel);
        }
    }

    /// <summary>With all its blades.</summary>
    public void Turn()
    {
        foreach (var gap in _gaps)
            gap.IsSwitchedOn = false;
        foreach (var blade in _blades)
            blade.Node.SetParent(_wheel);
        foreach (var wheel in new[] { _wheel, _driven })
            wheel.SpinBy(-360, TurnSeconds).Ease(Ease.Linear).Repeat();
    }

    protected override void OnCreate()
    {
        foreach (var blade in _blades)
        {
            blade.Node.IsSwitchedOn = false;
            blade.Sounds("", E0963_SoundKey.c0162_07_down_02);
        }
    }

    private static float AngleOf(int blade) => -360 * blade / Blades;

    private static Vector2 OnWheel(int blade) => Vector2.Transform(new(0, FromHub), Matrix3x2.CreateRotation(AngleOf(blade) * MathF.PI / 180));
}
