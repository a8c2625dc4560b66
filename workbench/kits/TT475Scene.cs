using System.Globalization;

namespace Tovana.SchoolDebug.Kits;

public sealed class TT475Scene : KitScene
{
    private const string Words = "TT475", Fruit = "TT475/Fruit";

    private static readonly (string Code, string Text, string Picture)[] s_languages =
    [
        (LocaleCode.ko_kr, "놀자!", "pear"),
        ("en-US", "Let's play!", "red apple"),
        ("de-DE", "Komm, wir spielen zusammen!", "cherries"),
    ];

    private static readonly Vector2 s_middle = new(200, 0);

    public override string Title => "Languages: texts, pictures and pauses that follow the chosen one";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("LocalizedText", ShowText),
        ("LocalizedAtlasSpriteReceiver", ShowPicture),
        ("MonoLocalizedDelayProvider", ShowPause),
        ("ContentDelayTableUtils", ShowWrittenPause),
        ("TMProHyperLink", ShowLink),
        ("KoreanStringMatchChecker", static stage => ShowHearing<KoreanStringMatchChecker>(stage, "사가")),
        ("KoreanSentenceMatchChecker", static stage => ShowHearing<KoreanSentenceMatchChecker>(stage, "저기 사과 있어요")),
    ];

    private static void ShowText(KitStage stage)
    {
        var back = stage.Board.Panel(Palette.Violet, 40, "Back").Place(Corner.Middle, s_middle, new(0, 120));
        var width = back.Node.Add<TextBackgroundWidthSetter>(static width => width.padding = 80);
        var text = back.Text("", 64, Color.White).Place(Corner.Middle, size: new(1200, 100));
        var words = text.Node.Add<LocalizedText>();
        words.Changed.Subscribe(_ => width.SetWidthUsingText(text));
        (words.Table, words.Key) = (Words, "play");
        OfferLanguages(stage);
        width.SetWidthUsingText(text);
    }

    /// <summary>The text says which picture it is; it may come after the text.</summary>
    private static void ShowPicture(KitStage stage)
    {
        stage.Game.Assets.Add(Fruit, static () => new SpriteAtlas("Fruit", s_languages.Select(static language => new Sprite(Pictures.Get(language.Picture)) { Name = language.Picture })));
        var image = stage.Board.Image(new Sprite(Pictures.Get("hourglass done"))).Place(Corner.Middle);
        var size = image.Node.Add<ImageLateNativeSizeSetter>();
        var receiver = image.Node.Add<LocalizedAtlasSpriteReceiver>();
        receiver.OnSpriteUpdate.Subscribe(sprite =>
        {
            image.Sprite = sprite;
            size.SetNativeSizeOnLateUpdate();
        });
        var words = image.Node.Add<LocalizedText>(static words => (words.Table, words.Key) = (Words, "picture"));
        words.Changed.Subscribe(receiver.Receive);
        var atlas = new AtlasLoader(Fruit);
        atlas.ToDisposable().AddTo(stage.Table);
        atlas.Load(Words).Forget();
        OfferLanguages(stage);
        receiver.Receive(stage.Game.Locales.Text("picture", Words));
    }

    private static void ShowPause(KitStage stage)
    {
        var pauses = stage.Table.Add<MonoLocalizedDelayProvider>().Add(new(ELocaleCode.KoKr, 2)).Add(new(ELocaleCode.EnUs, 0.5f));
        OfferLanguages(stage);
        stage.Text = "In Korean it takes two seconds, in English half a one, and in German none.";
        stage.Button("say it", () => Say().Forget());

        async Task Say()
        {
            stage.Text = "...";
            await pauses.GetDelay(LocalizationUtils.SelectedLocaleCode).ToUniTask(stage.Table.Lifetime.Token);
            stage.Text = stage.Game.Locales.Text("play", Words);
        }
    }

    private static void ShowWrittenPause(KitStage stage)
    {
        var written = stage.Board.TextField(Palette.Violet, "1.5").Place(Corner.Middle);
        stage.Text = "What do the texts say of the pause, in seconds?";
        stage.Button("wait that long", () => Pause().Forget());

        async Task Pause()
        {
            stage.Text = string.Create(CultureInfo.InvariantCulture, $"{ContentDelayTableUtils.ToDelay(written.Text)} seconds ...");
            await ContentDelayTableUtils.ToDelayUniTask(written.Text, stage.Table.Lifetime.Token);
            stage.Text = "They are over.";
        }
    }

    private static void ShowLink(KitStage stage)
    {
        var text = stage.Board.Text("This one <link=https://example.org><color=#7A4FD0>leads to a page</color></link>, and <link=file:///etc><color=#7A4FD0>this one</color></link> doesn't.", 60)
            .Place(Corner.Middle, s_middle, new(1000, 220));
        text.IsTarget = true;
        text.Node.Add<TMProHyperLink>();
        var notices = stage.Game.Notices;
        notices.PageOpened += Tell;
        Disposable.Create(() => notices.PageOpened -= Tell).AddTo(stage.Table);

        void Tell(Uri page) => stage.Text = $"{page} opens.";
    }

    private static void ShowHearing<T>(KitStage stage, string heard) where T : StringMatchChecker, new()
    {
        var checker = stage.Table.Add<T>(static checker => (checker.comparisonString, checker.matchRate) = ("사과", 0.5f));
        var words = stage.Board.TextField(Palette.Violet, heard).Place(Corner.Middle);
        stage.Text = $"An apple is {checker.ComparisonString}. What was heard?";
        stage.Button("is that an apple?", () =>
        {
            var isRight = checker.CheckForMatch(words.Text, out var away);
            stage.Text = string.Create(CultureInfo.InvariantCulture, $"{(isRight ? "Yes" : "No")}: it is {away:0.##} letters away.");
        });
    }

    /// <summary>The app speaks its own again when the next piece is chosen.</summary>
    private static void OfferLanguages(KitStage stage)
    {
        var (locales, before) = (stage.Game.Locales, stage.Game.Locales.Selected.Value.Code);
        Disposable.Create(() => locales.Select(before)).AddTo(stage.Table);
        foreach (var (code, text, picture) in s_languages)
        {
            locales.Add(Words, code, () => new Dictionary<string, string> { ["play"] = text, ["picture"] = $"{Fruit}/{picture}" });
            stage.Button(code, () => locales.Select(code));
        }
    }
}
