namespace Tovana.Contents.Math.MM601;

/// <summary>Four clocks out for a walk. Each sneezes, and loses more of its parts than the one before.</summary>
public sealed class MM601Scene : Lecture
{
    private const float ClockAt = -505, PartsAt = -460, PartsApart = 168, BesideClock = 420, BesideFeet = 60;

    private static readonly string[] s_all = ["hour hand", "minute hand", .. Enumerable.Range(1, 12).Select(static number => $"{number}")];

    private static readonly (Backdrop Where, string Voice, Color Color, string[] Lost, string Opening, string Sneeze, string Task, string Thanks)[] s_rounds =
    [
        (Backdrops.Meadow.In(Season.Spring), "father", Colors.Orange, ["hour hand"],
            MM601_SoundKey.kr_m_na_34_03, MM601_SoundKey.kr_m_male_04_03, MM601_SoundKey.kr_m_na_31_01, MM601_SoundKey.kr_m_male_03_02),
        (Backdrops.Park, "mother", Colors.Purple, ["minute hand", "hour hand"],
            MM601_SoundKey.Purple, MM601_SoundKey.kr_m_fema_04_01, MM601_SoundKey.kr_m_na_32_04, MM601_SoundKey.kr_m_fema_03_03),
        (Backdrops.Beach, "father", Colors.Green, ["minute hand", "9", "4", "11", "3", "6"],
            MM601_SoundKey.Green, MM601_SoundKey.kr_m_male_04_03, MM601_SoundKey.kr_m_na_33_01, MM601_SoundKey.kr_m_male_03_02),
        (Backdrops.Orchard.In(Season.Autumn), "mother", Colors.Pink, ["minute hand", "5", "12", "8", "2", "10", "7", "hour hand"],
            MM601_SoundKey.Pink, MM601_SoundKey.kr_m_fema_04_01, MM601_SoundKey.Task4, MM601_SoundKey.kr_m_fema_03_03),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE3B0));
        foreach (var round in s_rounds)
            scene.Stage<MM601_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                stage.clock = stage.Node.Figure(LivingClocks.Make($"{round.Voice} clock {round.Color}", round.Color), new(-1350, ClockAt + 100), order: 10);
                stage.dial = new Node("dial", stage.clock.Bone("head")) { LocalPosition = new(0, LivingClocks.Middle * LivingClocks.Size, 0) };
                foreach (var part in s_all)
                {
                    var node = SneezedPart.Add(stage.dial, part);
                    if (!round.Lost.Contains(part))
                        continue;
                    node.Add<SneezedPart>();
                    stage.choices.Add(node);
                    stage.places.Add(Place(stage.dial, part, isWide: round.Lost.Length < 3));
                    if (round.Lost.Length < 3)
                        stage.places[^1].BelongsTo(stage.clock.Node);
                }
                stage.answers = [.. stage.choices];
                stage.tray = [.. Arrange.Row(round.Lost.Length, PartsApart).ExShuffle().Select(spot => new Vector2(spot.X + (round.Lost.Length < 3 ? BesideClock : MathF.CopySign(BesideFeet, spot.X)), PartsAt))];
                (stage.opening, stage.sneeze, stage.task, stage.thanks) = (round.Opening, round.Sneeze, round.Task, round.Thanks);
            });
    }

    private static DropPlace Place(Node dial, string part, bool isWide)
    {
        var place = new Node($"place of {part}", dial) { LocalPosition = new(SneezedPart.PlaceOf(part), 0) };
        if (!SneezedPart.IsHand(part))
            place.Picture(s_gap, default, SneezedPart.NumberSize, order: 15);
        place.Area(new(isWide ? 560 : SneezedPart.IsHand(part) ? 260 : 116));
        return place.Add<DropPlace>();
    }

    private static readonly Picture s_gap = Picture.Draw("gap on a dial", 100, 100, static p => p.Fill(Shape.Circle(42), Color.Rgb(0xE6E0F0)));
}
