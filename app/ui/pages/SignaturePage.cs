using Tovana.Common.Script.Manager.Look;

namespace Tovana.Common.Script.Manager.Pages;

/// <summary>Lets a grown-up sign what a child has done.</summary>
internal sealed class SignaturePage(Page page, Action<byte[]?> answer)
{
    private const float Radius = 48, ButtonSize = 170, ButtonX = 170, LineFromBottom = 130, LineEdge = 70, PromptSize = 150;
    private static readonly Vector2 s_padSize = new(980, 520);

    private SignaturePad _pad = null!;

    public void Show() => page.Show(page.Game.Locales.Text("HomeMain_CurriculumView_8"), () => answer(null), Build, Sign);

    private void Build(UiRect frame)
    {
        var sheet = frame.Panel(Color.White, Radius, "Sheet").Place(Corner.Middle, new(-ButtonX / 2, -40), s_padSize);
        sheet.HasShadow = true;
        sheet.Panel(Palette.Night.WithAlpha(0.15f), 3, "Line").Rect.Span(Corner.BottomLeft, Corner.BottomRight, new(LineEdge, LineFromBottom), new(-LineEdge, LineFromBottom + 6));
        var pencil = sheet.Image(new Sprite(Stock.Pictures.Get("pencil"))).Place(Corner.BottomLeft, new(LineEdge + 40, LineFromBottom + 70), new(PromptSize));
        pencil.Color = Color.White.WithAlpha(0.25f);
        pencil.IsTarget = false;
        _pad = new Node("Pad", sheet.Node).Add<SignaturePad>().Fill();
        var x = (s_padSize.X / 2) + 40;
        frame.RoundButton(Icons.Confirm, Palette.Green, ButtonSize, Sign).Place(Corner.Middle, new(x, 60), new(ButtonSize)).Node.Name = "Signed";
        frame.RoundButton(Icons.Retry, Palette.Orange, ButtonSize, () => _pad.Clear()).Place(Corner.Middle, new(x, -140), new(ButtonSize));
    }

    private void Sign()
    {
        if (_pad.IsSigned)
            answer(_pad.ToPng());
        else
            _pad.Node.Parent!.PunchScale(0.03f);
    }
}
